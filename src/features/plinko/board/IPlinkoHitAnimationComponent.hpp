#pragma once

namespace Features::Plinko {

class IPlinkoHitAnimationComponent {
public:
    virtual ~IPlinkoHitAnimationComponent() = default;
    virtual void PlayHitAnimation() = 0;
};

}
