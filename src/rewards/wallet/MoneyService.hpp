/*
 * Passes each request to refresh the money view on to the subscribers of one event, which carries
 * no amount.
 */
#pragma once

#include "engine/base/Object.hpp"
#include "rewards/wallet/IMoneyService.hpp"

namespace Rewards {

class MoneyService final : public engine::Object, public IMoneyService {
public:
    void ForceUpdateView() override { _viewUpdateForced.Raise(); }
    engine::Event<>& OnViewUpdateForced() override { return _viewUpdateForced; }

private:
    engine::Event<> _viewUpdateForced;
};

}
