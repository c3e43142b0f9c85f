#include "features/raids/attack/BiomeAttackGamePanelPresenter.hpp"

#include "engine/ui/Fades.hpp"
#include "features/kingdom/buildings/UITargetMonoComponent.hpp"
#include "features/kingdom/buildings/UpgradeBuildingMonoComponent.hpp"
#include "foundation/text/PlayerNameConverter.hpp"
#include "ui/extensions/CameraExtensions.hpp"
#include "ui/widgets/PopIn.hpp"

#include <algorithm>

namespace Features::Raids {

using namespace engine;
using Foundation::PlayerNameConverter;

Task<> BiomeAttackGamePanelPresenter::Initialize() {
    _targets.clear();
    Panel()->Result->Holder().SetActive(false);
    _subscriptions += FrameLoop::Current().Every(FramePoint::LateUpdate, [this] { PlaceMarks(); });
    _subscriptions += Panel()->RevengeButton->Clicked.Subscribe([this] {
        _singlePanelScenarioService->OpenPanelWithoutInputCheck(Global::PanelName::BiomeAttackRevengePanel);
    });
    return {};
}

std::string BiomeAttackGamePanelPresenter::GetNickName(const std::string& name) {
    constexpr int mostSymbols = PlayerNameConverter::MAX_COUNT_SYMBOLS_NICKNAME;
    constexpr int countDots = 3;
    const std::string shown = PlayerNameConverter::FormatName(name, mostSymbols);
    return shown.ends_with("...") ? PlayerNameConverter::FormatName(name, mostSymbols - countDots) : shown;
}

void BiomeAttackGamePanelPresenter::ShowIsland(
    const FakePlayer& enemy, const std::vector<Ref<Kingdom::BuildBiomeElement>>& buildings) {
    FakePlayer shown = enemy;
    shown.Name = GetNickName(enemy.Name);
    Panel()->Enemy->Init(&shown);
    for (const auto& building : buildings) {
        auto& mark = _config->TargetElement.Instantiate<Button>(Panel()->TargetsRoot->Holder());
        _targets.push_back({mark, building});
    }
    PlaceMarks();
    Panel()->TargetsRoot->Get<Ui::PopIn>()->Play();
}

void BiomeAttackGamePanelPresenter::PlaceMarks() const {
    for (const auto& [mark, building] : _targets)
        if (mark && building)
            mark->Holder().Rect()->SetAnchoredPosition(Ui::CameraExtensions::GetScreenPositionFromViewport(
                *_cameraService->MainCamera(), Panel()->TargetsRoot->Size(), building->GetTransform(),
                AimOf(*building) - building->GetTransform().Position()));
}

void BiomeAttackGamePanelPresenter::PrepareAttack(const std::vector<Target>& chosen) {
    Panel()->RevengeButton->SetInteractable(false);
    ScaleTo(Panel()->RevengeButton->GetTransform(), 0, 0.2).SetEase(Ease::InBack);
    for (const Target& target : _targets) {
        target.Mark->SetInteractable(false);
        const bool isChosen = std::ranges::count(chosen, target.Mark, &Target::Mark) > 0;
        RectTransform& mark = *target.Mark->Holder().Rect();
        Tweens::KillOf(mark); // it may still be popping in
        if (isChosen)
            ScaleTo(mark, 1.5f, 0.3).SetEase(Ease::OutBack, 3);
        else
            ScaleTo(mark, 0, 0.2).SetEase(Ease::InBack);
    }
    Panel()->HurryArea->SetActive(true);
}

void BiomeAttackGamePanelPresenter::ShowHit(const Target& target) { target.Mark->Holder().SetActive(false); }

Vector3 BiomeAttackGamePanelPresenter::AimOf(Kingdom::BuildBiomeElement& building) {
    constexpr float share = 0.6f; // of the height
    const int level = building.ResolveMonoComponent<Kingdom::UpgradeBuildingMonoComponent>()->Level();
    const Transform& top =
        building.ResolveMonoComponent<Kingdom::UITargetMonoComponent>()->GetAttackerTargetRoot(level);
    return Mix(building.GetTransform().Position(), top.Position(), share);
}

Task<> BiomeAttackGamePanelPresenter::PlayRadioAnimationEffect() {
    RectTransform& radio = *Panel()->RadioSet;
    PunchRotation(radio, {0, 0, 6}, 0.9, 8).SetDelay(0.35); // it calls
    return MoveAnchoredYTo(radio, 0, 0.35).SetId("PlayRadioAnimationEffect").Wait();
}

Task<> BiomeAttackGamePanelPresenter::ShowReward(bool isShield) {
    Panel()->BlockedTextGroup->SetActive(isShield);
    Panel()->StolenTextGroup->SetActive(!isShield);
    CanvasGroup& result = *Panel()->Result;
    result.Holder().SetActive(true);
    result.Alpha = 0;
    FadeTo(result, 1, 0.3);
    RectTransform& radio = *Panel()->RadioSet;
    MoveAnchoredYTo(radio, -1.5f * radio.SizeDelta().y, 0.35);
    return ScaleTo(*Panel()->ResultRoot, 1, 0.5).SetFrom(Vector3::All(0.6f)).SetEase(Ease::OutBack).Wait();
}

}
