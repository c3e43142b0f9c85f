#include "features/raids/gates/GatesRobberyBootstrapState.hpp"

#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "features/raids/gates/GatesRobberyGamePanel.hpp"
#include "features/raids/gates/GatesRobberyTutorialGameLoopState.hpp"
#include "logging/Log.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::Raids {

using namespace engine;
using Global::PanelName;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

GatesRobberyBootstrapState::Robbery GatesRobberyBootstrapState::DecidedBy(Scope& table) {
    const int level = table.Get<Progression::IKingdomAdvancementDataService>().ClaimedLevel(
        Progression::KingdomAdvancementCardType::Raids);
    const auto& row = Balance::TableOf<Balance::GatesRobberyRewardsDataContainer>(
                          table.Get<Balance::IGlobalBalanceService>())
                          .GetRewardByCardLevel(level);
    const float percent = table.Get<Markov::BlackJackMarkovProcessData>().RobberyPercentPredictReward;
    return {row, percent, table.Get<IFakePlayersService>().CountStealMoney(),
            Config<GatesRobberyScenariosConfiguration>()->SharesOf(row, percent)};
}

std::int64_t GatesRobberyBootstrapState::CoinsOf(Scope& table) {
    const Robbery robbery = DecidedBy(table);
    std::int64_t coins = 0;
    for (const float share : robbery.Shares)
        coins += robbery.Row.CoinsOf(share, robbery.Money);
    return coins;
}

Task<> GatesRobberyBootstrapState::Enter(CancellationToken token) {
    _raid->Begin(Rewards::GameModeType::GatesRobbery);
    Prepare();
    const auto presenter = co_await _panelService->OpenPanelWithPresenter<GatesRobberyGamePanelPresenter>(
        PanelName::GatesRobberyGamePanel);
    token.ThrowIfCancelled();
    presenter->Panel()->SetupEnemyPanel(_fakePlayersService->FakeEnemyForSteal(),
                                        _fakePlayersService->CountStealMoney());
    presenter->ForceShow();
    _soundsService->PlayAudio(SoundsGroupName::GateRobberyGameMode, AudioClipName::RobberyGameModeAmbient,
                              Presentation::SoundType::Music);
    if (_tutorialService->GetTutorialStage(Presentation::StageId::GatesRobbery).IsCompleted)
        EnterNext<GatesRobberyGameLoopState>(token);
    else
        EnterNext<GatesRobberyTutorialGameLoopState>(token);
}

void GatesRobberyBootstrapState::Prepare() {
    const auto [row, percent, money, shares] = DecidedBy(_gameModesService->BlackJack()->Container());
    Log::Editor::Debug("Gates Robbery Prediction : {0}", percent);
    _dataService->Begin(money, shares, _config->CountTaps);
    auto& scene = _sceneService->GameSceneComponentsProvider();
    scene.Canvas->SetCamera(_cameraService->MainCamera());
    const auto size = GatesRobberyDataService::SizeOf(money, row.MinReward, row.MaxReward);
    for (std::size_t index = 0; index < scene.CoinsViews.size(); ++index)
        scene.CoinsViews[index]->SetActive(index == std::size_t(size));
    scene.EnableScene();
}

}
