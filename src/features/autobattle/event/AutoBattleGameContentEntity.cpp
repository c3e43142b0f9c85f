#include "features/autobattle/event/AutoBattleGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/autobattle/battle/AutoBattleCombinationDropper.hpp"
#include "features/autobattle/battle/AutoBattleEnemyAttackService.hpp"
#include "features/autobattle/battle/AutoBattleLevelCompleteService.hpp"
#include "features/autobattle/battle/AutoBattleMultiplySpinService.hpp"
#include "features/autobattle/battle/AutoBattleTurnService.hpp"
#include "features/autobattle/battle/DisablePlaceHolderService.hpp"
#include "features/autobattle/battle/RoundStatisticCalculator.hpp"
#include "features/autobattle/event/FoldEventButtonAnimationMonoComponent.hpp"
#include "features/autobattle/event/GameModeButtonActivator.hpp"
#include "features/autobattle/event/OpenFoldEventButtonProgress.hpp"
#include "features/autobattle/event/ToolTipAutoBattle.hpp"
#include "features/autobattle/event/ToolTipAutoBattleShower.hpp"
#include "features/autobattle/panels/AutoBattleExit.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/minigames/fold/FoldEventButton.hpp"
#include "features/shop/minishops/MiniShopPanelPresenter.hpp"

namespace Features::AutoBattle {

using namespace engine;
using Presentation::StageId;
using AutoBattleShopSave = Shop::MiniShopSave<AutoBattleStorageData, AutoBattleNakamaSaveLoadService>;

namespace {

constexpr const char* shopTable = "Battler.Shop";

}

IFoldEventProgressService& AutoBattleGameContentEntity::FoldEventProgressService() {
    return Container().Get<IFoldEventProgressService>();
}

IFoldEventNakamaSaveLoadService& AutoBattleGameContentEntity::FoldEventNakamaSaveLoadService() {
    return Container().Get<IFoldEventNakamaSaveLoadService>();
}

void AutoBattleGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<AutoBattle::FoldEventNakamaSaveLoadService, IFoldEventNakamaSaveLoadService>();
    container.Bind<AutoBattle::FoldEventProgressService, IFoldEventProgressService>();
    container.Bind<AutoBattleNakamaSaveLoadService>();
    container.Bind<AutoBattleSaveLoadService>();
    container.Bind<Shop::MiniShopService>(shopTable);
    container.Bind<AutoBattleShopSave>();
    container.Bind<AutoBattleLevelService>();
    container.Bind<AutoBattleRewardGiver>();
    container.Bind<DisablePlaceHolderService>();
    container.Bind<AutoBattleCombinationDropper>();
    container.Bind<RoundStatisticCalculator>();
    container.Bind<AutoBattleMultiplySpinService>();
    container.Bind<AutoBattleEnemyAttackService>();
    container.Bind<AutoBattleTurnService>();
    container.Bind<AutoBattleLevelCompleteService>();
    container.Bind<AutoBattleExit>();
    container.Bind<MiniGames::FoldEventButton>();
    Markov::InstallAutoBattleRewardChain(container);
}

Task<> AutoBattleGameContentEntity::LoadRecord() {
    co_await WhenAll(
        AddSave<AutoBattleNakamaSaveLoadService, AutoBattleSaveLoadService, AutoBattleShopSave>(),
        AddSave<AutoBattle::FoldEventNakamaSaveLoadService, AutoBattle::FoldEventProgressService>());
    Container().Get<AutoBattleRewardGiver>().FinishGiveOut();
    Container().Get<AutoBattleLevelService>().Construct(LocalWarmupEntity().Location());
}

Task<> AutoBattleGameContentEntity::PayRest() {
    const AutoBattleSaveData& battle = Container().Get<AutoBattleSaveLoadService>().Battle();
    if (battle.AutoBattleID != GenerateId(ContentData()))
        return {};
    if (battle.IsLevelWon)
        Container().Get<AutoBattleLevelCompleteService>().CompleteUnseen();
    Container().Get<AutoBattleRewardGiver>().GiveOutBag();
    return {};
}

Task<> AutoBattleGameContentEntity::ProcessInitializationLogic() {
    const std::string runId = GenerateId(ContentData());
    auto& save = Container().Get<AutoBattleSaveLoadService>();
    if (save.Battle().IsFinish && save.Battle().AutoBattleID == runId) {
        Deactivate(); // which pays what is left in the bag
        co_return;
    }
    if (FoldEventProgressService().FoldEventID() != runId)
        co_await StartAnew(runId).Under(ContentAliveToken());
    else {
        Container().Get<AutoBattleTurnService>().SettleBet();
        Container().Get<AutoBattleRewardGiver>().GiveOutBag(); // a game that ended in the battle has left it
    }
    FoldEventProgressService().Initialize(runId, LocalWarmupEntity().DefinitionData().ReachToOpenAutoBattle);
    Container().Get<Markov::AutoBattleRewardChain>().Initialize();
    auto& button = Container().Get<MiniGames::FoldEventButton>();
    button.Add(TemplateHandle("autobattle/AutoBattleFoldButton"));
    Keep(FoldEventProgressService().OnFoldEventOpen().Subscribe(
        [&button](bool isOpen) { button.ShowCurrency(isOpen); }));
    button.ShowCurrency(FoldEventProgressService().IsFoldEventOpen());
}

Task<> AutoBattleGameContentEntity::StartAnew(std::string runId) {
    auto& save = Container().Get<AutoBattleSaveLoadService>();
    save.Battle() = {.AutoBattleID = runId};
    co_await save.Save();
    co_await _tutorialService->DecompleteTutorial(StageId::AutoBattleCore);
    co_await _tutorialService->DecompleteTutorial(StageId::AutoBattleAttackBlocker);
    // Last of all, since from then on the run counts as begun.
    FoldEventProgressService().LoadData(0, false, runId);
    co_await FoldEventNakamaSaveLoadService().Save();
}

Task<> AutoBattleGameContentEntity::ProcessDeactivationLogic() {
    co_await Container().Get<AutoBattleExit>().Leave();
    Container().Get<MiniGames::FoldEventButton>().Leave();
}

void AddAutoBattle() {
    Balance::BalanceTables::AddAll<
        AutoBattleDefinitionContainer, AutoBattleLocationNetworkContainer, AutoBattleEnemiesNetworkContainer,
        AutoBattleGoogleSheetsDatasLevelCompleteNetworkContainer, AutoBattleMultipliersContainer>();
    GlobalEvents::GameContentKinds::Add<AutoBattleGameContentEntity>(GlobalEvents::ContentType::Battler);
    ComponentTypes::Add<FoldEventButtonAnimationMonoComponent, GameModeButtonActivator,
                        OpenFoldEventButtonProgress, ToolTipAutoBattle, ToolTipAutoBattleShower>();
    Shop::AddMiniShop(Global::PanelName::AutoBattleShopPanel, shopTable,
                      Shop::ProductPlacement::AutoBattle_MiniShop);
}

}
