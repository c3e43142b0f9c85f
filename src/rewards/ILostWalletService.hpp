#pragma once

#include "engine/base/Ref.hpp"
#include "features/globalevents/kinds/ContentType.hpp"

namespace Rewards {

class Account;

// Keeps the player's earnings when an event ends with its currency unspent.
class ILostWalletService {
public:
    virtual ~ILostWalletService() = default;
    // Turns what is left of an ended event's currency into coins, at the next quiet moment.
    virtual void Add(Features::GlobalEvents::ContentType contentType, engine::Share<Account> account) = 0;
};

}
