#pragma once

#include "features/blackjack/states/BlackJackResultBase.hpp"
#include "features/blackjack/states/RewardPayloadData.hpp"

namespace Features::BlackJack {

// The base of the results that show what the hand has won.
class BlackJackWonState : public BlackJackResultBase, public Foundation::IPayloadState {
public:
    using BlackJackResultBase::Enter;
    engine::Task<> Enter(Foundation::PayloadData data, engine::CancellationToken token) final {
        return Play(dynamic_cast<const RewardPayloadData&>(*data), std::move(token));
    }

protected:
    virtual engine::Task<> Play(RewardPayloadData won, engine::CancellationToken token) = 0;
};

}
