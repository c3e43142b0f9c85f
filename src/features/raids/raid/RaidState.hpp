#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/raids/IRaidSteps.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::Raids {

// The base of the steps of a raid.
class RaidState : public Foundation::State {
protected:
    // When the raid is decided; the points of a running event come first.
    void EnterResult(const engine::CancellationToken& token) {
        if (token.IsCancelled())
            return;
        const auto points = StateMachine().FindStateType<IRaidPointsStep>();
        StateMachine().EnterState(points ? *points : StateMachine().FindStateType<IRaidResultStep>().value());
    }
};

}
