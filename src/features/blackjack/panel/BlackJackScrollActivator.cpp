#include "features/blackjack/panel/BlackJackScrollActivator.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/ui/Fades.hpp"
#include "logging/Log.hpp"

#include <algorithm>
#include <cmath>

namespace Features::BlackJack {

using namespace engine;
using GlobalEvents::ContentType;

namespace {

constexpr float scrollImageAlpha = 0.4f;
constexpr float softness = 14; // units in which buttons fade at the column's ends
constexpr float fadeSeconds = 0.2f;
constexpr float smallestScale = 0.5f;
constexpr float arrowThreshold = 0.01f;

}

void BlackJackScrollActivator::OnStarted() {
    if (auto* flights = _takesFlights ? _flyingEffectsService.Find() : nullptr)
        flights->SetEventButtons(this);
    ForceSetupState();
}

void BlackJackScrollActivator::OnLateUpdate() {
    if (HasTooMany() != _isScrolling)
        ShowScrolling(HasTooMany(), fadeSeconds);
    else if (_isScrolling)
        UpdateButtonsScale(); // the finger, a flight or a new button may have moved them
}

void BlackJackScrollActivator::ForceSetupState() { ShowScrolling(HasTooMany(), 0); }

void BlackJackScrollActivator::ShowScrolling(bool isOn, float seconds) {
    if (std::exchange(_isScrolling, isOn) != isOn) {
        _scrollRect->SetDraggable(isOn);
        _softMask->Softness = {0, isOn ? softness : 0};
        FadeTo(*_scrollImage, isOn ? scrollImageAlpha : 0, double(seconds)).SetEase(Ease::InSine);
        if (!isOn)
            _scrollRect->SetNormalizedPosition({0, 1});
    }
    UpdateButtonsScale();
}

// A long screen has room for one more.
bool BlackJackScrollActivator::HasTooMany() const {
    return int(Buttons().size()) > _buttonsOnScreen &&
           _scrollRect->Content()->Size().y > _scrollRect->GetRect().Size().y;
}

std::vector<Transform*> BlackJackScrollActivator::Buttons() const {
    std::vector<Transform*> buttons;
    for (const auto& group : _groups)
        for (const auto& button : group->Holder().Children())
            if (button->IsActiveItself() && !button->IsDoomed())
                buttons.push_back(&button->GetTransform());
    return buttons;
}

// Those that leave the view at an end shrink.
void BlackJackScrollActivator::UpdateButtonsScale() {
    const RectTransform& view = _scrollRect->GetRect();
    const float halfHeight = view.Size().y * 0.5f;
    for (Transform* button : Buttons()) {
        const float buttonHeight = std::max(button->GetRect().Size().y, 1.0f); // a new one has none yet
        const float height = std::abs(view.ToLocal().Point(button->Position()).y);
        const float share = std::clamp((halfHeight - height) / (buttonHeight * 0.5f), 0.0f, 1.0f);
        const float scale = _isScrolling ? smallestScale + (1 - smallestScale) * share : 1;
        button->SetLocalScale({scale, scale, scale});
    }
    const float position = _scrollRect->NormalizedPosition().y;
    _downArrow->SetEnabled(_isScrolling && position > arrowThreshold);
    _upArrow->SetEnabled(_isScrolling && position < 1 - arrowThreshold);
}

Task<std::shared_ptr<void>> BlackJackScrollActivator::DisableScroll(ContentType contentType,
                                                                    CancellationToken token) {
    const std::shared_ptr<void> still(new AtEnd([column = Ref(*this)] { column->EnableScroll(); }));
    const bool isThere = _buttons->GetButtonIndexByType(contentType) >= 0; // its event may have ended
    if (HasTooMany() && isThere)
        co_await ResetScroll(contentType, token);
    co_return still;
}

void BlackJackScrollActivator::EnableScroll() {
    if (HasTooMany())
        _scrollRect->SetDraggable(true);
}

Task<> BlackJackScrollActivator::ResetScroll(ContentType contentType, CancellationToken token) {
    const int index = _buttons->GetButtonIndexByType(contentType);
    const int count = int(Buttons().size());
    if (index < 0) {
        Log::Gameplay::Error("ContentType {} for reset scroll is NOT CORRECT!", NameOf(contentType));
        return {};
    }
    if (count == _buttonsOnScreen) {
        Log::Gameplay::Error("OverflowButtonsCount equals ZERO!");
        return {};
    }
    return MoveScroll(ScrollTarget(_scrollRect->NormalizedPosition().y, index, count, _buttonsOnScreen),
                      token);
}

float BlackJackScrollActivator::ScrollTarget(float position, int index, int count, int seen) {
    // In single precision throughout: the first button in view is found by rounding up.
    const float step = 1.0f / float(count - seen);
    const float snapped = step * std::nearbyint(position / step);
    const int top = int(std::ceil((1.0f - snapped) / step));
    int offset = 0;
    if (index < top)
        offset = index - top - 1;
    else if (index > top + seen - 1)
        offset = index - top - seen + 2;
    return std::clamp(snapped - step * float(offset), 0.0f, 1.0f);
}

Task<> BlackJackScrollActivator::MoveScroll(float target, CancellationToken token) {
    _scrollRect->SetDraggable(false);
    return Change<float>([this] { return _scrollRect->NormalizedPosition().y; },
                         [this](const float& position) {
                             _scrollRect->SetNormalizedPosition({0, position});
                         },
                         target, 0.5)
        .SetEase(Ease::OutBack)
        .LinkTo(Holder())
        .Wait(token);
}

}
