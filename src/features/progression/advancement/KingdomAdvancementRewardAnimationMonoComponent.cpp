#include "features/progression/advancement/KingdomAdvancementRewardAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"
#include "ui/extensions/TweenExtensions.hpp"

namespace Features::Progression {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;

namespace {

constexpr float cardInTheMiddle = 2.6f; // as large as the opened card

void Switch(CanvasGroup& group, bool isOn, double seconds) {
    group.Interactable = group.BlocksRaycasts = isOn;
    FadeTo(group, isOn ? 1.0f : 0.0f, seconds).SetEase(Ease::OutSine);
}

}

void KingdomAdvancementRewardAnimationMonoComponent::InitializeAnimationView(
    const KingdomAdvancementCardData& reached, std::optional<Vector3> crownFrom) {
    if (crownFrom)
        _crownStartTarget->SetPosition({crownFrom->x, crownFrom->y, _crownStartTarget->Position().z});
    _placeOnBar = _progress->Card().AnchoredPosition();
    _progress->ShowCard(reached);
    const SharedCard next = _kingdomAdvancementDataService->NextCard();
    const int goal =
        (next ? next : _kingdomAdvancementDataService->KingdomAdvancementOrderedCards().back())->Goal;
    _crowns = std::min<std::int64_t>(_wallet->Crown.Balance, goal);
    _progress->ShowCrowns(_crowns - 1);
    _progress->ShowGoal(goal);
    _progress->FillBar(float(reached.Goal - 1) / float(reached.Goal), 0);
    _cardReward->Holder().SetActive(false);
    Switch(*_info, false, 0);
    Switch(*_exit, false, 0);
}

Task<> KingdomAdvancementRewardAnimationMonoComponent::RewardCard(CancellationToken cancellation) {
    std::shared_ptr<void> haste = _haste->Allow();
    co_await _flyingEffectsService->PlayBoilingFlyingElements(_crownStartTarget, _progress->CrownIcon(),
                                                              Sprites::Get("icons/crown"), 1,
                                                              Presentation::Landing::Quiet);
    cancellation.ThrowIfCancelled();
    co_await FillBar(cancellation);
    co_await MoveProgressCard(cancellation);
    ShowExit(_haste->LetRead());
    haste = nullptr;
    co_await OpenCard(cancellation);
}

Task<> KingdomAdvancementRewardAnimationMonoComponent::FillBar(CancellationToken cancellation) {
    PlaySound(SoundsGroupName::BuildingMeta, AudioClipName::BuildMetaMoveCrown);
    _crownStarsParticle->Play();
    Sequence glow;
    glow.Append(FadeTo(*_crownGlow, 0.8f, 0.15).SetEase(Ease::OutSine))
        .Join(ScaleTo(_crownGlow->GetTransform(), 2.2f, 0.15).SetEase(Ease::OutSine))
        .Append(FadeTo(*_crownGlow, 0, 0.3))
        .LinkTo(Holder());
    Ui::TweenExtensions::DoPumpWithReset(_progress->CrownIcon(), 1.5f, 0.4f);
    co_await Pause(0.3, cancellation);
    _progress->ShowCrowns(_crowns);
    co_await _progress->FillBar(1, 0.25f);
    cancellation.ThrowIfCancelled();
    PlaySound(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayJingle);
}

Task<> KingdomAdvancementRewardAnimationMonoComponent::MoveProgressCard(CancellationToken cancellation) {
    RectTransform& card = _progress->Card();
    _cardStarsParticle->Play();
    ScaleTo(_progress->Bonus().GetTransform(), 0, 0.18).SetEase(Ease::InBack, 2);
    co_await ScaleTo(card, 1.4f, 0.4).SetEase(Ease::OutBack).Wait(cancellation);
    card.SetLocalAngles({});
    const Vector3 from = card.Position(), to = _cardReward->Position();
    Sequence flight;
    flight
        .Append(MoveAlong(card, {Vector3{to.x - (from.x - to.x) * 0.6f, (from.y + to.y) / 2, to.z}, to}, 0.33)
                    .SetEase(Ease::InCubic))
        .Join(ScaleTo(card, cardInTheMiddle, 0.33).SetEase(Ease::InBack))
        .LinkTo(Holder());
    co_await flight.Wait(cancellation);
}

Task<> KingdomAdvancementRewardAnimationMonoComponent::ShowExit(Task<> reading) {
    co_await reading.Under(DestroyToken());
    Switch(*_exit, true, 0.5);
}

Task<> KingdomAdvancementRewardAnimationMonoComponent::OpenCard(CancellationToken cancellation) {
    _progress->Card().Holder().SetActive(false);
    _collectCardStarsParticle->Play();
    _cardReward->Holder().SetActive(true);
    FadeTo(*_bar, 0, 0.3);
    Switch(*_info, true, 0.2);
    const float size = _cardReward->LocalScale().x;
    co_await ScaleTo(*_cardReward, size, 0.3)
        .SetFrom(Vector3::All(size * 1.2f))
        .SetEase(Ease::OutSine)
        .Wait(cancellation);
}

Task<> KingdomAdvancementRewardAnimationMonoComponent::CollectCard(CancellationToken cancellation) {
    const std::shared_ptr<void> haste = _haste->Allow();
    PlaySound(SoundsGroupName::KingdomAdvancement, AudioClipName::KingdomAdvancementCollectCard);
    Switch(*_exit, false, 0.15);
    Switch(*_info, false, 0.15);
    co_await ScaleTo(*_cardReward, 0, 0.1).SetEase(Ease::OutSine).Wait(cancellation);
    co_await ReturnCard(_kingdomAdvancementDataService->NextCard(), cancellation);
}

Task<> KingdomAdvancementRewardAnimationMonoComponent::ReturnCard(SharedCard next,
                                                                  CancellationToken cancellation) {
    RectTransform& card = _progress->Card();
    if (next) {
        _progress->ShowCard(*next);
        _progress->FillBar(float(_crowns) / float(next->Goal), 0.4f);
    } else
        _progress->ShowComplete();
    card.Holder().SetActive(true);
    FadeTo(*_bar, 1, 0.15);
    _cardStarsParticle->Play();
    co_await ScaleTo(card, 2, 0.3).SetFrom(Vector3::All(0)).SetEase(Ease::OutBack).Wait(cancellation);
    Sequence flight;
    flight.Append(MoveAnchoredTo(card, _placeOnBar, 0.45).SetEase(Ease::InBack))
        .Join(ScaleTo(card, 1, 0.45).SetEase(Ease::InSine))
        .Append(ScaleTo(card, 1.2f, 0.12))
        .Append(ScaleTo(card, 1, 0.15))
        .LinkTo(Holder());
    co_await flight.Wait(cancellation);
    _cardStarsParticle->Play();
    if (next)
        co_await ScaleTo(_progress->Bonus().GetTransform(), 1, 0.2).SetEase(Ease::OutBack).Wait(cancellation);
    co_await Pause(0.3, cancellation);
}

}
