#include "features/plinko/board/PlinkoBucketRewardMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::Plinko {

using namespace engine;
using Presentation::AudioClipName;

namespace {

// So long a bucket shows what it gave.
constexpr double secondsOfWinnings = 0.9;
constexpr float hop = 0.25f;

}

void PlinkoBucketRewardMonoComponent::Initialize(int index, PlinkoBucketRank rank) {
    _index = index;
    _rank = rank;
    const PlinkoBucketLook& look = _looks.at(std::size_t(rank));
    _body->SetSprite(look.Body);
    _body->GetTransform().SetLocalScale({look.BodyScale, look.BodyScale, 1});
    _amountReward->SetOutlineColor(look.Outline);
    _amountReward->SetShadowColor(look.Outline);
    _amountReward->GetTransform().SetLocalScale({look.AmountScale, look.AmountScale, 1});
    _maxRewardLight->SetActive(IsMaxReward());
}

void PlinkoBucketRewardMonoComponent::OnStarted() {
    _rewardImageLocalY = _rewardImageRoot->LocalPosition().y;
    _subscriptions += _round->BucketsChanged.Subscribe([this] {
        if (_round->TicketsOf(_index) < _shown)
            UpdateViewWithAsyncReward();
        else
            UpdateViewReward();
    });
    _subscriptions += _multiplyBallsService->OnUpdateValue.Subscribe([this] { UpdateViewReward(); });
    _shown = _round->TicketsOf(_index);
    _amountReward->SetText(Foundation::TextToLettersConverter::FormatValue(_shown, 2));
}

void PlinkoBucketRewardMonoComponent::Give() {
    const int tickets = _round->TicketsOf(_index);
    _round->Land(_index);
    _soundsService->PlayAudio(Presentation::SoundsGroupName::PlinkoEventMode,
                              AudioClipName::PlinkoBallDropInBucket, Presentation::SoundType::Sound);
    (_round->IsElevatorRunning() ? _bonusFinishParticle : _defaultFinishParticle)->Play();
    PlayPump(1.2f, 0.3);
    Given.Raise(tickets);
}

void PlinkoBucketRewardMonoComponent::UpdateViewReward() {
    const int tickets = _round->TicketsOf(_index);
    if (std::exchange(_shown, tickets) == tickets)
        return;
    _amountReward->SetText(Foundation::TextToLettersConverter::FormatValue(tickets, 2));
    PlayPump(1.3f, 0);
    _rewardChangedParticle->Play();
}

Task<> PlinkoBucketRewardMonoComponent::UpdateViewWithAsyncReward() {
    co_await Pause(secondsOfWinnings, DestroyToken());
    UpdateViewReward();
}

void PlinkoBucketRewardMonoComponent::PlayPump(float scale, double pause) {
    _targetViewSeq.Kill(Killing::Complete);
    Sequence pump;
    pump.Append(ScaleTo(*_targetView, scale, 0.15).SetEase(Ease::OutSine));
    pump.Join(MoveLocalYTo(*_rewardImageRoot, _rewardImageLocalY + hop, 0.15).SetEase(Ease::OutSine));
    pump.AppendInterval(pause);
    pump.Append(ScaleTo(*_targetView, 1, 0.25).SetEase(Ease::InOutSine));
    pump.Join(MoveLocalYTo(*_rewardImageRoot, _rewardImageLocalY, 0.25).SetEase(Ease::InOutSine));
    pump.LinkTo(*this);
    _targetViewSeq = pump;
}

}
