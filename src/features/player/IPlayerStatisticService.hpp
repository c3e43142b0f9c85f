#pragma once

namespace Features::Player {

// Starts the counting.
class IPlayerStatisticService {
public:
    virtual ~IPlayerStatisticService() = default;
    virtual void InitializePlayer() = 0;
};

}
