#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

#include <string>

namespace Features::Raids {
struct FakePlayer;
}

namespace Features::Player {

// The player's own name, picture and raids.
class IPlayerService {
public:
    virtual ~IPlayerService() = default;
    virtual const Features::Raids::FakePlayer& Data() const = 0;
    virtual int GatesRobberyCount() const = 0;
    virtual int AttacksCount() const = 0;
    virtual engine::Task<> Initialize() = 0;
    // Seen at once, and saved by SaveProfileView.
    virtual void ChangeNickName(const std::string& nickName) = 0;
    virtual void ChangeIcon(int iconIndex) = 0;
    virtual engine::Task<> Warmup(engine::CancellationToken token) = 0;
    virtual engine::Task<> IncrementAttacksCount() = 0;
    virtual engine::Task<> IncrementGatesRobberyCount() = 0;
    virtual engine::Task<> SaveProfileView() = 0;
};

}
