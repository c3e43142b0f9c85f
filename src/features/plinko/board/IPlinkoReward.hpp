#pragma once

namespace Features::Plinko {

// A place where a ball lands.
class IPlinkoReward {
public:
    virtual ~IPlinkoReward() = default;
    virtual void Give() = 0;
};

}
