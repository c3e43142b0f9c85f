#pragma once

namespace Features::Raids {

// A running event counts its points between a raid and its result. It adds a state with the first mark to the
// raid's machine; that state ends by entering the one with the second mark:
//     StateMachine().EnterState(*StateMachine().FindStateType<IRaidResultStep>());
class IRaidPointsStep {
public:
    virtual ~IRaidPointsStep() = default;
};

class IRaidResultStep {
public:
    virtual ~IRaidResultStep() = default;
};

}
