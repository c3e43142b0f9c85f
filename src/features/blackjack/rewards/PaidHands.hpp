#pragma once

#include "boot/IGameModesService.hpp"
#include "features/blackjack/rewards/HandPrizes.hpp"
#include "features/progression/IQuestService.hpp"

namespace Features::BlackJack {

// Tells what each hand has won as soon as it is paid, before its cards are dealt.
[[nodiscard]] engine::Subscription OnHandPaid(Progression::IQuestService& questService,
                                              Boot::IGameModesService& gameModesService,
                                              std::function<void(const HandPrize&)> listener);

}
