#pragma once

namespace Features::Plinko {

// A bumper that rewards hits.
class IPlinkoBonusReward {
public:
    virtual ~IPlinkoBonusReward() = default;
    // Counts one hit. Returns the tickets that it is worth.
    virtual int SetProgress() = 0;
    // How hard it pushes the ball away.
    virtual float GetCollisionPower() const = 0;
    // Its bonus runs.
    virtual bool IsActive() const = 0;
};

}
