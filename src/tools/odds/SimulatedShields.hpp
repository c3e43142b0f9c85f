/*
 * Shows the record's shields through the property that the interface asks for. Adding and removing
 * them has no effect here, so the number changes only in the record.
 */
#pragma once

#include "rewards/wallet/IShieldsService.hpp"
#include "tools/odds/SimulatedService.hpp"

namespace Tools {

class SimulatedShields final : public SimulatedService, public Rewards::IShieldsService {
public:
    using SimulatedService::SimulatedService;
    // Brings the property up to date on demand and sets it only if the number differs. A reference
    // kept from an earlier call shows the old number until someone calls this again.
    Foundation::IReadonlyProperty<std::int64_t>& Shields() override {
        if (_shields.Value() != _player.Shields)
            _shields.SetValue(_player.Shields);
        return _shields;
    }
    int MaxShield() const override { return _player.MaxShields; }
    engine::Task<> AddShields(std::int64_t, Foundation::MetaData) override { co_return; }
    engine::Task<> UpdateCurrentCountShields() override { co_return; }
    void Initialize() override {}
    engine::Task<> RemoveShields(std::int64_t, Foundation::MetaData) override { co_return; }

private:
    Foundation::NotifiedProperty<std::int64_t> _shields;
};

}
