#include "features/plinko/PlinkoGameContentEntity.hpp"

#include "engine/drawing/Sprites.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/plinko/rules/PlinkoDataService.hpp"
#include "features/plinko/states/PlinkoStateMachine.hpp"
#include "features/shop/minishops/MiniShopService.hpp"
#include "foundation/scene/Actor.hpp"
#include "presentation/tutorial/TutorialStage.hpp"

namespace Features::Plinko {

using namespace engine;
using Rewards::EventReward;

namespace {

using PlinkoShopSave = Shop::MiniShopSave<PlinkoStorageData, PlinkoNakamaSaveLoadService>;

constexpr int firstBalls = 10;

}

void PlinkoGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<PlinkoNakamaSaveLoadService>();
    container.Bind<PlinkoDataService>();
    container.Bind<Shop::MiniShopService>(ShopTable);
    container.Bind<PlinkoShopSave>();
}

Task<> PlinkoGameContentEntity::LoadRecord() {
    co_await AddSave<PlinkoNakamaSaveLoadService, PlinkoDataService, PlinkoShopSave>();
    Container().Get<PlinkoDataService>().Initialize(LocalWarmupEntity().DefinitionData(),
                                                    LocalWarmupEntity().Tables());
}

Task<> PlinkoGameContentEntity::PayRest() {
    auto& data = Container().Get<PlinkoDataService>();
    if (data.SaveData().ID != GenerateId(ContentData()))
        co_return;
    if (data.SaveData().Drop.Balls > 0) // it was in the air
        co_await data.ReturnDrop(co_await OpenPurse());
    PlinkoLadder::Claim(data.SaveData());
    const bool wasPlayed = !data.SaveData().ProgressRewards.empty();
    while (wasPlayed && PlinkoLadder::IsComplete(data.SaveData()) && data.HasNextStage()) {
        data.EnterNextStage(); // whose prizes the tickets may reach too
        PlinkoLadder::Claim(data.SaveData());
    }
    data.GiveOutBag();
    co_await data.Save();
}

Task<> PlinkoGameContentEntity::ProcessInitializationLogic() {
    auto& data = Container().Get<PlinkoDataService>();
    const CancellationToken token = ContentAliveToken();
    co_await InstallBalls().Under(token);
    if (data.SaveData().ID != GenerateId(ContentData()))
        co_await GiveFirstBalls().Under(token);
    co_await data.StartRun(ContentData(), {Presentation::StageId::Plinko}).Under(token);
    // A game that ended on the board has left it. What was on its way to the player then has the same name
    // again, as long as nothing is added to it.
    data.GiveOutBag();
    co_await data.Save().Under(token);
    AddButton({.Template = TemplateHandle("plinko/PlinkoButton"), .Spawned = [](Foundation::Actor& button) {
                   button.Holder().GetInParents<BlackJack::IBlackJackGamePanel>()->GameModeButton() = button;
               }});
    auto& balls = _wallet->EventAccount()->Balance;
    Keep(balls.OnValueChanged([this](std::int64_t count) { MarkBalance(count); }));
    MarkBalance(balls);
}

Task<> PlinkoGameContentEntity::InstallBalls() {
    Keep(_iconService->Add(TypeOf<EventReward>(), Sprites::Get("icons/ball")));
    _balls = co_await OpenPurse().Under(ContentAliveToken());
    _wallet->SetEventAccount(_balls);
}

Task<Share<Rewards::Account>> PlinkoGameContentEntity::OpenPurse() {
    const auto balls = Container().Create<Rewards::Account>(Rewards::Wallet::EventCurrency);
    co_await balls->Initialize();
    co_return balls;
}

Task<> PlinkoGameContentEntity::GiveFirstBalls() {
    auto reason = Foundation::MetaDataCreator::Create("Plinko First Open", firstBalls);
    reason.CallId = "plinko first " + GenerateId(ContentData());
    return _balls->Add(firstBalls, std::move(reason));
}

Task<> PlinkoGameContentEntity::ExitGameMode() {
    auto* board = dynamic_cast<PlinkoStateMachine*>(_gameModesService->Plinko().Get());
    if (!board)
        co_return;
    board->Leave();
    co_await While([this] { return bool(_gameModesService->Plinko()); });
}

Task<> PlinkoGameContentEntity::ProcessDeactivationLogic() {
    co_await ExitGameMode();
    if (_wallet->EventAccount() == _balls.Get()) // a run that was started meanwhile has a purse of its own
        _wallet->RemoveEventAccount();
}

}
