#include "features/kingdom/build/BuildMetaGamePanelPresenter.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/build/BuildMetaTargetElementViewMonoComponent.hpp"
#include "features/kingdom/buildings/UpgradeBuildingMonoComponent.hpp"

#include <cmath>
#include <fmt/format.h>

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaGamePanelPresenter::Initialize() {
    ShowTitle();
    SpawnUITargets();
    _subscriptions += _upgradeStorage->Discounts().OnValueChanged([this](const auto&) { ShowNewPrices(); });
    return {};
}

void BuildMetaGamePanelPresenter::ShowTitle() {
    const BiomeConfig& kingdom = *_biomeService->CurrentBiomeConfig().Value();
    int built = 0; // those that are still in their dust come later
    for (const auto& [index, model] : _runtimeService->ElementModels)
        built += model.BuildBiomeElement->ResolveMonoComponent<UpgradeBuildingMonoComponent>()->Level() + 1;
    if (Panel())
        Panel()->Title->SetText(fmt::format("{}. {} <size=87%><color=#ffd23d>({}/{})</color></size>",
                                            kingdom.Number, kingdom.ViewName, built,
                                            _upgradeStorage->GetUpgradesCount()));
}

void BuildMetaGamePanelPresenter::SpawnUITargets() {
    std::vector<BuildMetaElementModel*> models;
    for (auto& [index, model] : _runtimeService->ElementModels)
        models.push_back(&model);
    std::ranges::stable_sort(models, {}, [this](const BuildMetaElementModel* model) {
        return _upgradeStorage->Data().Building(model->Index).Prices.at(0);
    });
    for (BuildMetaElementModel* model : models) {
        model->TargetElement = _config->TargetElement.Instantiate<TargetElement>(*Panel()->Targets);
        SetupBuildersRushFor(*model);
    }
}

void BuildMetaGamePanelPresenter::RefreshTarget(const BuildMetaElementModel& model) {
    if (!model.TargetElement)
        return;
    model.TargetElement->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>()
        ->PlayAlphaIconBuildAnimation();
    if (auto* discount = model.TargetElement->GetInChildren<Boosters::IBuildersRushTargetView>();
        discount && _upgradeStorage->Data().Building(model.Index).IsFinished())
        discount->ForceDestroyView();
}

void BuildMetaGamePanelPresenter::SetupBuildersRushFor(const BuildMetaElementModel& model) {
    const BiomeElementUpgradeData& building = _upgradeStorage->Data().Building(model.Index);
    model.TargetElement->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>()->Init(building);
    auto* badge = model.TargetElement->GetInChildren<Boosters::IBuildersRushTargetView>();
    const long discount = std::lround(100 * (1 - building.PriceMultiplier)); // percent
    if (badge && discount > 0 && !building.IsFinished())
        badge->EnableDiscount(int(discount));
    else if (badge)
        badge->DisableDiscount();
}

Task<> BuildMetaGamePanelPresenter::ShowNewPrices() {
    for (const auto& [index, model] : _runtimeService->ElementModels)
        SetupBuildersRushFor(model);
    const Ref<CanvasGroup> targets = Panel()->Targets->Get<CanvasGroup>();
    targets->Interactable = false;
    co_await Seconds(BuildMetaTargetElementViewMonoComponent::SecondsForAPrice, targets->DestroyToken());
    targets->Interactable = true;
}

float BuildMetaGamePanelPresenter::HiddenPosition() const { return -100 - Panel()->Tray->Size().y; }

Task<> BuildMetaGamePanelPresenter::PanelUpAnimation(CancellationToken token) {
    co_await MoveAnchoredYTo(*Panel()->Tray, 0, 0.1)
        .SetEase(Ease::OutSine)
        .SetId("BuildMetaTargetsMonoComponent_0")
        .Wait(token);
}

Task<> BuildMetaGamePanelPresenter::PanelDownAnimation(CancellationToken token) {
    co_await MoveAnchoredYTo(*Panel()->Tray, HiddenPosition(), 0.2)
        .SetEase(Ease::InSine)
        .SetId("BuildMetaTargetsMonoComponent_1")
        .Wait(token);
}

void BuildMetaGamePanelPresenter::PlayOpening() {
    constexpr double traySeconds = 0.25, popSeconds = 0.2, popInterval = 0.03;
    Sequence opening;
    opening.Append(
        MoveAnchoredYTo(*Panel()->Tray, 0, traySeconds).SetFrom(HiddenPosition()).SetEase(Ease::OutCubic));
    double start = traySeconds / 2;
    for (const auto& target : Panel()->Targets->Children()) {
        opening.Insert(
            start, ScaleTo(target->GetTransform(), 1, popSeconds).SetFrom(Vector3()).SetEase(Ease::OutBack));
        start += popInterval;
    }
    _opening = opening.Wait();
}

}
