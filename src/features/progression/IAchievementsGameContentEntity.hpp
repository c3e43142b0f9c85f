#pragma once

namespace engine {
class Scope;
}

namespace Features::Progression {

// The running seven days of achievements.
class IAchievementsGameContentEntity {
public:
    virtual ~IAchievementsGameContentEntity() = default;
    // Holds IAchievementsRuntimeService.
    virtual engine::Scope& Container() = 0;
};

}
