#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/raids/BotsAttackType.hpp"

namespace Features::Raids {

// Lets bots attack the player while he is away and while he plays.
class IBotsService {
public:
    virtual ~IBotsService() = default;
    virtual engine::Task<> Initialize(engine::CancellationToken token) = 0;
    virtual bool IsAttackDue() const = 0;
    // Runs the attacks that are due.
    virtual engine::Task<> ApplyBotsAttack() = 0;
    virtual void ForceAttackDebug() = 0;
    virtual void ForceAttackDebug(BotsAttackType attackType) = 0;
};

}
