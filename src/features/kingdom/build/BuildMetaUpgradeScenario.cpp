#include "features/kingdom/build/BuildMetaUpgradeScenario.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/kingdom/build/BuildMetaTargetElementViewMonoComponent.hpp"
#include "features/kingdom/buildings/BuildMetaBrokenBuildingMonoComponent.hpp"
#include "features/kingdom/buildings/BuildMetaBuildingEffectMonoComponent.hpp"
#include "features/kingdom/buildings/UITargetMonoComponent.hpp"
#include "features/kingdom/buildings/UpgradeBuildingMonoComponent.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"
#include "ui/hud/CrownsCounterMonoComponent.hpp"

namespace Features::Kingdom {

using namespace engine;
using namespace Presentation;
using Effects = BuildMetaBuildingEffectMonoComponent;
using Global::PanelName;

namespace {

// None while the bar is gone.
Ui::CrownsCounterMonoComponent* CrownsCounterOf(Ui::IPanelService& panels) {
    const auto bar = panels.GetPanel(PanelName::CommonPanel);
    return bar ? bar->GetInChildren<Ui::CrownsCounterMonoComponent>() : nullptr;
}

}

Task<> BuildMetaUpgradeScenario::Play(BuildMetaElementModel model) {
    if (!IsPaying(model.Index))
        _payments[model.Index] = Pay(model);
    const Task<bool> payment = _payments[model.Index];
    model.TargetElement->Button->SetInteractable(false); // until it shows the next level
    const CancellationToken visit =
        model.BuildBiomeElement->DestroyToken(); // nobody sees what comes after it
    const Ref<Effects> effects = model.BuildBiomeElement->ResolveMonoComponent<Effects>();
    PlaySound(AudioClipName::BuildMetaUpgrade);
    effects->PlaySmokeEffect();
    co_await Pause(Effects::TimeToHide, visit);
    model.BuildBiomeElement->ResolveMonoComponent<BuildMetaBrokenBuildingMonoComponent>()->ClearAway();
    const bool isPaid = co_await payment.Under(visit);
    effects->StopEffect();
    co_await Pause(Effects::TimeToShow, visit);

    ShowBuilding(model);
    auto& panel =
        _panelService->GetPanelPresenter<BuildMetaGamePanelPresenter>(PanelName::BuildMetaGamePanel);
    panel.RefreshTarget(model);
    panel.ShowTitle();
    if (!isPaid)
        co_return;
    PlaySound(AudioClipName::BuildMetaSpawnBuild);
    co_await Pause(Effects::TimeToAwaitSuccessEffect, visit);
    effects->PlaySuccessBuildingEffect();
    _runtimeService->LastCrownFlight = PlayLevelStarRewardEffect(model);
    ShowChange(model);
}

Task<bool> BuildMetaUpgradeScenario::Pay(BuildMetaElementModel model) {
    const Ref<BuildMetaTargetElementViewMonoComponent> button =
        model.TargetElement->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>();
    // As the player has seen it; a discount may end before his turn comes.
    const int price = _upgradeStorage->Data().Building(model.Index).PriceForNextStep();
    const bool isRepair = _upgradeStorage->Data().Building(model.Index).IsBroken;
    const Task<> reading = Pause(button->SecondsToRead()); // for those who tap on and on
    if (!co_await _payment->Pay(model.Index, price, reading))
        co_return false;
    // A repair raises nothing, but whoever has made one has played.
    _questService->HandleProgressQuest(Progression::QuestType::UpgradeBuilding, isRepair ? 0 : 1);
    if (button)
        button->ShowPrice(_upgradeStorage->Data().Building(model.Index));
    else if (auto* counter = CrownsCounterOf(*_panelService)) // he has left the site, and no crown flies
        counter->UpdateView();
    if (!isRepair)
        ReportUpgrade();
    co_return true;
}

void BuildMetaUpgradeScenario::ReportUpgrade() {
    if (const auto& table = _gameModesService->BlackJack())
        if (auto* outcomes = table->Resolve<Markov::BlackJackMarkovChain>())
            outcomes->IncreaseCountCrownBySession();
    _statistic->Add(Player::PlayerStatisticType::Building, 1);
    _analyticService->Build();
}

void BuildMetaUpgradeScenario::ShowChange(const BuildMetaElementModel& model) {
    const BiomeElementUpgradeData& data = _upgradeStorage->Data().Building(model.Index);
    if (model.BuildBiomeElement->ResolveMonoComponent<UpgradeBuildingMonoComponent>()->Level() == data.Level)
        return;
    ShowBuilding(model);
    model.TargetElement->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>()->Init(data);
    _panelService->GetPanelPresenter<BuildMetaGamePanelPresenter>(PanelName::BuildMetaGamePanel).ShowTitle();
}

void BuildMetaUpgradeScenario::ShowBuilding(const BuildMetaElementModel& model) {
    const BiomeElementUpgradeData& data = _upgradeStorage->Data().Building(model.Index);
    BuildBiomeElement& building = *model.BuildBiomeElement;
    building.ResolveMonoComponent<UpgradeBuildingMonoComponent>()->SetLevel(data.Level);
    if (!data.IsBroken)
        _destroyEffect->Extinguish(building);
    else if (_destroyEffect->GetSmokeEffectByBuild(building))
        building.ResolveMonoComponent<BuildMetaBrokenBuildingMonoComponent>()->BrokeInitialize(data.Level);
    else
        _destroyEffect->ShowBroken(building, _config->BiomeAttackExplodeContainer);
    building.ResolveMonoComponent<BuildMetaBuildingAnimationMonoComponent>()->PlayShowAnimation();
}

void BuildMetaUpgradeScenario::PlaySound(AudioClipName clip) const {
    _soundsService->PlayAudio(SoundsGroupName::BuildingMeta, clip, SoundType::Sound);
}

Task<> BuildMetaUpgradeScenario::PlayLevelStarRewardEffect(BuildMetaElementModel model) {
    const auto from = model.BuildBiomeElement->ResolveMonoComponent<UITargetMonoComponent>();
    _runtimeService->LastCrown = from->BiomeAttackTarget().Position();
    LevelFlyingEffect& crowns = _flyingEffectsService->LevelEffect();
    // A crown that wins a card flies into that card's bar.
    const bool wasCancelled =
        _scenarioPool->HasForcedTask(ForcedTaskType::KingdomAdvancement) ||
        co_await WasCancelled(
            crowns.Play(*_runtimeService->LastCrown, _gameModesService->BuildMeta()->CancellationToken()));
    if (wasCancelled)
        crowns.ReleaseAllObjects();
    if (auto* counter = CrownsCounterOf(*_panelService))
        counter->Add(_payment->Crowns());
}

}
