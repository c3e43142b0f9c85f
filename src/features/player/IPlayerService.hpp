#pragma once

namespace Features::Player {

class IPlayerService {
public:
    virtual ~IPlayerService() = default;
    // How many attacks and robberies the player has made.
    virtual int AttacksCount() const = 0;
    virtual int GatesRobberyCount() const = 0;
};

}
