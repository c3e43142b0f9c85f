#include "features/blackjack/panel/TableButton.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"

namespace Features::BlackJack {

using namespace engine;

namespace {

constexpr double roomSeconds = 0.15; // in which the column makes room, or closes a gap

}

TableButton::TableButton(EventButtonData data) : _data(std::move(data)) {
    if (_data.EndDate)
        SetEndDate(*_data.EndDate);
}

void TableButton::SpawnOn(BlackJackGamePanel& panel) {
    SceneObject* root = panel.RootOf(_data.Location);
    if (!root || _hasEnded)
        return;
    _actor = _data.Template.Instantiate<Foundation::Actor>(*root, _data.Container);
    if (const auto mode = _actor->ResolveMonoComponent<OpenGameModeMonoComponent>())
        mode->ContentType = _data.ContentType;
    if (const auto view = View()) {
        view->SetPicture(_data.Picture);
        view->SetCountdown(_countdown);
        view->SetMark(_mark);
        _taps = view->Button()->Clicked.Subscribe([this] { OnTapped(); });
    }
    panel.SortButton(_data.Location, _data.ContentType, _actor->Holder());
    if (_isHidden)
        Hide();
    if (_data.Spawned)
        _data.Spawned(*_actor);
}

void TableButton::Hide() {
    _isHidden = true;
    const auto animation = Animation();
    if (!animation)
        return;
    animation->Root().SetLocalScale({});
    _size = _actor->GetRect().Size();
    _actor->GetRect().SetSize({_size.x, 0});
}

Task<> TableButton::ShowAsNew() {
    constexpr double secondsOfSparkles = 0.8;
    _isHidden = false;
    const auto animation = Animation();
    if (!animation)
        co_return;
    co_await WasCancelled(ResizeTo(_actor->GetRect(), _size, roomSeconds).Wait());
    if (!animation || _hasEnded)
        co_return;
    animation->PlaySpawnButtonAnimation();
    co_await Frames(3); // then groups and column have found their places
    // A column that scrolls shrinks what lies beyond its edge.
    const bool isInView = _actor && _actor->GetTransform().LocalScale().x > 0.9f;
    const auto sparkles =
        isInView ? _effects->GetEffect(Presentation::EffectName::EventButtonCompleteCircleEffect) : nullptr;
    if (!sparkles)
        co_return;
    constexpr float behindWindows = 1; // which may open meanwhile
    const Vector3 place = _actor->GetTransform().Position();
    sparkles->GetTransform().SetPosition({place.x, place.y, behindWindows});
    sparkles->Play();
    co_await Pause(secondsOfSparkles);
    if (sparkles)
        sparkles->StopPlay();
}

Task<> TableButton::PopAway() {
    _hasEnded = true;
    _taps = {};
    if (!_actor || _isHidden)
        co_return;
    if (const auto button = _actor->ResolveMonoComponent<Button>())
        button->SetInteractable(false);
    if (const auto animation = Animation())
        co_await WasCancelled(animation->PlayDestroyButtonAnimation()); // the screen may close meanwhile
    if (_actor)
        co_await WasCancelled(
            ResizeTo(_actor->GetRect(), {_actor->GetRect().Size().x, 0}, roomSeconds).Wait());
}

void TableButton::SetMark(std::string mark) {
    _mark = std::move(mark);
    if (const auto view = View())
        view->SetMark(_mark);
}

void TableButton::SetEndDate(DateTime endDate) {
    if (_countdown)
        _countdown->Cancel();
    _countdown = Make<Foundation::DateTimeCounter>(DateTime(), endDate, CancellationSource());
    if (const auto view = View())
        view->SetCountdown(_countdown);
}

void TableButton::End() {
    _hasEnded = true;
    _taps = {};
    if (_countdown)
        _countdown->Cancel();
    if (_actor)
        _actor->Holder().Destroy();
}

Ref<Ui::EventsButtonAnimationMonoComponent> TableButton::Animation() const {
    return _actor ? _actor->ResolveMonoComponent<Ui::EventsButtonAnimationMonoComponent>() : nullptr;
}

Ref<EventButtonView> TableButton::View() const {
    return _actor ? _actor->ResolveMonoComponent<EventButtonView>() : nullptr;
}

Task<> TableButton::OnTapped() {
    if (_data.Tapped && co_await _tapGuard->LetsPanelsOpen() && !_hasEnded)
        _data.Tapped();
}

}
