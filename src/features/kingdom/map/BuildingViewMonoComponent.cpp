#include "features/kingdom/map/BuildingViewMonoComponent.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"
#include "presentation/effects/EffectPlayer.hpp"

#include <fmt/format.h>

namespace Features::Kingdom {

using namespace engine;
using namespace Presentation;

void BuildingViewMonoComponent::SetupName(std::string name) {
    _name = std::move(name);
    _buildName->SetText(_name);
}

void BuildingViewMonoComponent::ShowProgress(int built, int all) {
    if (built >= all)
        return;
    _icon->SetSprite(_lockedIcon);
    _builtIcon->Holder().SetActive(true);
    _builtIcon->SetSprite(_openedIcon);
    _builtIcon->SetAlpha(float(built) / float(all));
    _buildName->SetText(fmt::format("{} ({}/{})", _name, built, all));
}

void BuildingViewMonoComponent::Initialize(BuildingState state) {
    const bool isOpened = state == BuildingState::Opened;
    _icon->SetSprite(isOpened ? _openedIcon : _lockedIcon);
    _textBasic->SetSprite(isOpened ? _openedTextBasic : _lockedTextBasic);
    _lockIconRoot->Holder().SetActive(!isOpened);
    for (const auto& cloud : _clouds)
        cloud->Holder().SetActive(!isOpened);
}

Task<> BuildingViewMonoComponent::Open(CancellationToken token) {
    PunchRotation(*_lockIconRoot, {0, 0, 18}, 0.45);
    co_await Pause(0.1, token);
    _soundsService->PlayAudio(SoundsGroupName::BuildingMeta, AudioClipName::BuildMetaOpenBiomeInMap,
                              SoundType::Sound);
    co_await Pause(0.35, token);
    ScaleTo(*_lockIconRoot, 0, 0.25).SetEase(Ease::InBack);
    float side = -1;
    for (const auto& cloud : _clouds) {
        const Vector3 place = cloud->GetTransform().LocalPosition();
        MoveLocalTo(cloud->GetTransform(), {place.x + 5 * side, place.y, place.z}, 0.6)
            .SetEase(Ease::InCubic);
        FadeTo(*cloud, 0, 0.6).SetEase(Ease::InCubic);
        side = -side;
    }
    co_await Pause(0.2, token);
    _icon->SetSprite(_openedIcon);
    _textBasic->SetSprite(_openedTextBasic);
    Pump();
    PlayFireworks();
    co_await Pause(0.9, token);
}

void BuildingViewMonoComponent::PlayFireworks() {
    const auto fireworks = _effectsService->GetEffect(EffectName::MoveMetaFirework);
    Transform& place = fireworks->GetTransform();
    place.SetPosition(_biomePumpRoot->ToWorld().Point({0, 1, -4})); // above the roofs, in front of all
    place.SetLocalScale(Scaled(place.LocalScale(), _biomePumpRoot->WorldScale()));
    fireworks->Play(); // it may outlive the map
}

void BuildingViewMonoComponent::Pump() {
    Tweens::KillOf(*_biomePumpRoot, Killing::Complete);
    const float scale = _biomePumpRoot->LocalScale().x;
    constexpr double seconds = 0.0875;
    Sequence pump;
    for (const float swelling : {1.16f, 1.f, 1.08f, 1.f})
        pump.Append(ScaleTo(*_biomePumpRoot, scale * swelling, seconds).SetEase(Ease::InOutSine));
}

}
