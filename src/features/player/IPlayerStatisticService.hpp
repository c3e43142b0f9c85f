#pragma once

namespace Features::Player {

class IPlayerStatisticService {
public:
    virtual ~IPlayerStatisticService() = default;
    virtual void InitializePlayer() = 0;
};

}
