#include "features/comingsoon/ComingSoonStateMachine.hpp"

#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "boot/camera/ICameraService.hpp"
#include "features/blackjack/IWonGameService.hpp"
#include "features/comingsoon/ComingSoonSceneProvider.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "tools/api/SimulationGameModeData.hpp"
#include "ui/covers/ILoadingScreen.hpp"

namespace Features::ComingSoon {

using namespace engine;
using Boot::GlobalState;
using SceneService = Boot::ISceneService<ComingSoonSceneProvider>;

namespace {

class ShownState final : public Foundation::State {
public:
    Task<> Enter(CancellationToken token) override {
        auto& scene = _sceneService->GameSceneComponentsProvider();
        scene.Canvas->SetCamera(_cameraService->MainCamera());
        const std::int64_t coins = ShowPrize();
        scene.Prize->SetActive(coins > 0);
        scene.PrizeText->SetText("+" + Foundation::TextToLettersConverter::FormatWithSpace(coins));
        scene.EnableScene();
        _loadingScreen->FastHide();
        WaitForWayBack(token);
        return {};
    }

private:
    // The coins of a hand whose game isn't open yet are won without it.
    std::int64_t ShowPrize() {
        const auto& table = _gameModesService->BlackJack();
        auto* wonGames = table ? table->Resolve<BlackJack::IWonGameService>() : nullptr;
        const auto game = wonGames ? wonGames->Take() : std::nullopt;
        if (!game)
            return 0;
        _wallet->Money.ShowWinnings();
        table->Resolve<Markov::BlackJackMarkovProcessData>()->CoinCap += game->Coins;
        auto record = std::make_shared<Tools::SimulationGameModeData>();
        record->Description = std::string("GameMode ") + NameOf(game->Mode);
        record->RewardAmount = game->Coins;
        record->Bet = int(game->Bet);
        _gameSimulator->AddLog(std::move(record));
        return game->Coins;
    }

    Task<> WaitForWayBack(CancellationToken token) {
        if (!_gameSimulator->IsSimulation())
            co_await _sceneService->GameSceneComponentsProvider().BackButton->WaitForClick(token);
        co_await _loadingScreen->FastShow();
        if (token.IsCancelled())
            co_return;
        co_await _gameStateMachine->EnterState(GlobalState::LoadDefaultState);
        _loadingScreen->FastHide();
    }

    Inject<SceneService> _sceneService;
    Inject<Boot::IGameModesService> _gameModesService;
    Inject<Rewards::Wallet> _wallet;
    Inject<Boot::ICameraService> _cameraService;
    Inject<Boot::IGameStateMachine> _gameStateMachine;
    Inject<Ui::ILoadingScreen> _loadingScreen;
    Inject<Tools::IGameSimulator> _gameSimulator;
};

class HiddenState final : public Foundation::State {
public:
    Task<> Enter(CancellationToken) override {
        _sceneService->GameSceneComponentsProvider().DisableScene();
        return {};
    }

private:
    Inject<SceneService> _sceneService;
};

}

ComingSoonStateMachine::ComingSoonStateMachine(Scope* container) : GameModeStateMachine(*container) {
    Add<ShownState>();
    Add<HiddenState>();
}

Task<> ComingSoonStateMachine::EnterBootstrapState() { return EnterState<ShownState>(); }
Task<> ComingSoonStateMachine::EnterCleanupState() { return EnterState<HiddenState>(); }

}
