#include "features/blackjack/views/bets/NextDeckNotifier.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "features/blackjack/views/bets/NextDeckNotifyButtonViewMonoComponent.hpp"
#include "features/blackjack/views/bets/NextDeckNotifyShowerMonoComponent.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> NextDeckNotifier::Show(NextDeckLook bet, Ref<SceneObject> point) {
    _timer = ShownSeconds;
    if (_nextDeckNotifyActor) {
        _nextDeckNotifyActor->ResolveMonoComponent<NextDeckNotifyShowerMonoComponent>()->UpdatePump();
        Update(bet);
        co_return;
    }
    _nextDeckNotifyActor = _config->NextDeckNotifyPrefab.Instantiate<Foundation::Actor>(*point, _container);
    Update(bet);
    _nextDeckNotifyActor->ResolveMonoComponent<NextDeckNotifyShowerMonoComponent>()->Show();
    co_await Wait();
    Hide();
}

Task<> NextDeckNotifier::Show(std::string bet, bool isMax, Ref<SceneObject> point) {
    return Show(
        {.Text = isMax ? "MAX" : std::move(bet),
         .Sprite = isMax ? _looks->DeckNextMaxPopUpSprite : _looks->DeckNextPopUpSprite,
         .TextColor = isMax ? _looks->NextDeckMaxMultiplierTextColor : _looks->NextDeckMultiplierTextColor},
        std::move(point));
}

void NextDeckNotifier::Update(const NextDeckLook& bet) {
    _nextDeckNotifyActor->ResolveMonoComponent<NextDeckNotifyButtonViewMonoComponent>()->Initialize(
        bet.Text, bet.Sprite, bet.TextColor);
}

Task<> NextDeckNotifier::Wait() {
    const CancellationToken token = _nextDeckNotifyActor->DestroyToken();
    while (_timer >= 0) {
        co_await NextFrame(token);
        _timer -= FrameLoop::Current().DeltaTime();
    }
}

Task<> NextDeckNotifier::Hide() {
    const Ref<Foundation::Actor> hidden = std::exchange(_nextDeckNotifyActor, nullptr);
    co_await hidden->ResolveMonoComponent<NextDeckNotifyShowerMonoComponent>()->Hide();
    hidden->Holder().Destroy();
}

}
