/*
 * Reports how many attacks and robberies the player has made, straight from the record. The
 * profile behind Data is a default one, and changes to it are ignored.
 */
#pragma once

#include "features/player/IPlayerService.hpp"
#include "features/raids/FakePlayer.hpp"
#include "tools/odds/SimulatedService.hpp"

namespace Tools {

class SimulatedHistory final : public SimulatedService, public Features::Player::IPlayerService {
public:
    using SimulatedService::SimulatedService;
    int AttacksCount() const override { return _player.Attacks; }
    int GatesRobberyCount() const override { return _player.Robberies; }
    const Features::Raids::FakePlayer& Data() const override { return _data; }
    engine::Task<> Initialize() override { co_return; }
    void ChangeNickName(const std::string&) override {}
    void ChangeIcon(int) override {}
    engine::Task<> Warmup(engine::CancellationToken) override { co_return; }
    // Does nothing on purpose: SimulatedTable::PlayMode raises the counters in the record, and a
    // second count here would double them.
    engine::Task<> IncrementAttacksCount() override { co_return; }
    engine::Task<> IncrementGatesRobberyCount() override { co_return; }
    engine::Task<> SaveProfileView() override { co_return; }

private:
    // One object for the service's whole life, so the reference from Data stays valid as long as
    // the service does.
    const Features::Raids::FakePlayer _data;
};

}
