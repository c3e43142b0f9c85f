#include "features/blackjack/states/BlackJackLoseState.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

Task<> BlackJackLoseState::Enter(CancellationToken token) {
    PlaySound(AudioClipName::BlackJackBust);
    ResetRewardViews();
    co_await Tolerate(_cardViewService->TremblingCards(token));
    HideScore();
    co_await FadeAllCards(token);
    EndState(token);
}

}
