/*
 * Paces the rewards view with a shrinking ring, a hint text and a button. Play counts down under a
 * fresh cancellation source, which a tap and the component's destruction both cancel; WaitForTap
 * has no time limit and leaves that source alone.
 */
#include "rewards/reveal/RewardsViewTimerMonoComponent.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"

#include <algorithm>

namespace Rewards {

using namespace engine;

namespace {

constexpr float fadeSeconds = 0.25f;

}

Task<> RewardsViewTimerMonoComponent::Play() {
    _cts = {};
    co_await WasCancelled(CountDown(_cts.Token()));
    // Destruction ends the wait as well, and the button may be gone by then.
    if (_button)
        _button->Holder().SetActive(false);
}

Task<> RewardsViewTimerMonoComponent::CountDown(CancellationToken token) {
    _text->SetAlpha(0);
    _circleImage->SetAlpha(0);
    // The fade is part of the delay: with 0.5 seconds set, it pauses 0.25 and fades 0.25. A
    // setting below the fade gives no negative pause.
    co_await Pause(std::max(_timeToEnableButton - fadeSeconds, 0.0f), token);
    Shrink();
    FadeTo(*_circleImage, 1, fadeSeconds);
    co_await FadeTo(*_text, 1, fadeSeconds).Wait(token);
    _button->Holder().SetActive(true);
    const Subscription tap = _button->Clicked.Subscribe([this] { OnButtonClick(); });
    // The ring began to shrink one fade earlier, so of 4 seconds 3.75 are left, and both end
    // together.
    co_await Pause(std::max(_time - fadeSeconds, 0.0f), token);
}

Task<> RewardsViewTimerMonoComponent::WaitForTap() {
    _text->Holder().SetActive(true);
    FadeTo(*_text, 1, fadeSeconds);
    _button->Holder().SetActive(true);
    co_await _button->WaitForClick({});
    _button->Holder().SetActive(false);
    Hide();
}

void RewardsViewTimerMonoComponent::Shrink() {
    RectTransform& ring = _circleImage->GetRect();
    const float height = ring.SizeDelta().y;
    ResizeTo(ring, {_minSize, height}, _time).SetFrom({_maxSize, height}).SetEase(Ease::Linear);
}

void RewardsViewTimerMonoComponent::Hide() {
    _circleImage->Holder().SetActive(false);
    _text->Holder().SetActive(false);
}

void RewardsViewTimerMonoComponent::MakeRoomForBox() {
    Hide();
    _text->GetRect().SetAnchoredPosition(_textBelowBox);
}

}
