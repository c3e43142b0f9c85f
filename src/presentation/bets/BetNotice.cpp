/*
 * Shows one popup for a series of bet changes. The first Show makes the popup, waits and hides it;
 * calls during the wait only renew the time, the text and the jump, and return at once.
 */
#include "presentation/bets/BetNotice.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "presentation/bets/BetPopUpMotion.hpp"
#include "presentation/bets/BetView.hpp"

namespace Presentation {

using namespace engine;

Task<> BetNotice::Show(std::string bet, bool isMax, Ref<SceneObject> point) {
    // Restarts the wait of the first call too: a second press after 0.5 seconds lets the popup go
    // at about 1.2.
    _timer = ShownSeconds;
    if (_popUp) {
        _popUp->ResolveMonoComponent<BetPopUpMotion>()->UpdatePump();
        Update(std::move(bet), isMax);
        co_return;
    }
    _popUp = _config->PopUp.Instantiate<Foundation::Actor>(*point, _container);
    Update(std::move(bet), isMax);
    _popUp->ResolveMonoComponent<BetPopUpMotion>()->Show();
    co_await Wait();
    Hide();
}

void BetNotice::Update(std::string bet, bool isMax) {
    _popUp->ResolveMonoComponent<BetView>()->Show(isMax ? "MAX" : std::move(bet),
                                                  isMax ? _config->MaxSprite : _config->Sprite,
                                                  isMax ? _config->MaxTextColor : _config->TextColor);
}

Task<> BetNotice::Wait() {
    const CancellationToken token = _popUp->DestroyToken();
    while (_timer >= 0) {
        co_await NextFrame(token);
        _timer -= FrameLoop::Current().DeltaTime();
    }
}

Task<> BetNotice::Hide() {
    // Letting go of the popup before it shrinks makes a Show in the meantime create a new one
    // instead of reviving this one.
    const Ref<Foundation::Actor> hidden = std::exchange(_popUp, nullptr);
    co_await hidden->ResolveMonoComponent<BetPopUpMotion>()->Hide();
    hidden->Holder().Destroy();
}

}
