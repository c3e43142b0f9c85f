#include "features/kingdom/build/BuildMetaGamePanelPresenter.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Together.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/build/BuildMetaTargetElementViewMonoComponent.hpp"
#include "logging/Log.hpp"

namespace Features::Kingdom {

using namespace engine;
using Boosters::BoosterType;

Task<> BuildMetaGamePanelPresenter::Initialize() {
    ShowTitle();
    SpawnUITargets();
    SetupBuildersRush();
    return {};
}

void BuildMetaGamePanelPresenter::ShowTitle() {
    const BiomeConfig& kingdom = *_biomeService->CurrentBiomeConfig().Value();
    if (Panel())
        Panel()->Title->SetText(fmt::format(
            "{}. {} <size=87%><color=#ffd23d>({}/{})</color></size>", kingdom.Number, kingdom.ViewName,
            _upgradeStorage->CurrentUpgradesCount().Value(), _upgradeStorage->GetUpgradesCount()));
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
        model->TargetElement->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>()->Init(
            _upgradeStorage->Data().Building(model->Index));
    }
}

void BuildMetaGamePanelPresenter::RefreshTarget(const BuildMetaElementModel& model) {
    if (!model.TargetElement)
        return;
    const BiomeElementUpgradeData& building = _upgradeStorage->Data().Building(model.Index);
    model.TargetElement->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>()
        ->PlayAlphaIconBuildAnimation(building);
    if (auto* discount = model.TargetElement->GetInChildren<Boosters::IBuildersRushTargetView>();
        discount && building.IsFinished())
        discount->ForceDestroyView();
}

void BuildMetaGamePanelPresenter::SetupBuildersRush() {
    auto* boosters = _globalBoosterService.Find();
    const auto booster =
        boosters ? boosters->GetService(BoosterType::BuildersRush) : Ref<Boosters::IBoosterService>();
    _buildersRush = dynamic_cast<Boosters::IBuildersRushService*>(booster.Get());
    if (!_buildersRush) {
        if (boosters)
            WaitForBuildersRush();
        return;
    }
    _subscriptions += _buildersRush->OnCanceled().Subscribe([this] { DisableBuildersRush(); });
    for (const auto& [index, model] : _runtimeService->ElementModels)
        ShowDiscount(model);
}

// The shop sells it here, too.
Task<> BuildMetaGamePanelPresenter::WaitForBuildersRush() {
    const auto hasBegun = [this] {
        return _globalBoosterService->IsBoosterActive(BoosterType::BuildersRush);
    };
    if (!co_await WasCancelled(Until(hasBegun, Panel()->DestroyToken())) && Panel())
        SetupBuildersRush();
}

void BuildMetaGamePanelPresenter::ShowDiscount(const BuildMetaElementModel& model) const {
    BiomeElementUpgradeData& building = _upgradeStorage->Data().Building(model.Index);
    building.PriceMultiplier = _buildersRush->GetPriceMultiplier(model.Index);
    model.TargetElement->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>()->Init(building);
    auto* discount = model.TargetElement->GetInChildren<Boosters::IBuildersRushTargetView>();
    if (discount && !building.IsFinished())
        discount->EnableDiscount(_buildersRush->GetDiscount(model.Index));
}

void BuildMetaGamePanelPresenter::DisableBuildersRush() {
    for (const auto& [index, model] : _runtimeService->ElementModels) {
        BiomeElementUpgradeData& building = _upgradeStorage->Data().Building(index);
        building.PriceMultiplier = 1;
        model.TargetElement->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>()->Init(building);
        if (auto* discount = model.TargetElement->GetInChildren<Boosters::IBuildersRushTargetView>())
            discount->DisableDiscount();
    }
    WaitForBuildersRush(); // he may buy another one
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
