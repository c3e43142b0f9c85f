#pragma once

#include "engine/base/Ref.hpp"

namespace Foundation {
class Actor;
}

namespace Features::Competitions {

// The running hunter league.
class IHunterLeagueGameContentEntity {
public:
    virtual ~IHunterLeagueGameContentEntity() = default;
    // None while it is not shown.
    virtual engine::Ref<Foundation::Actor> PanelButton() const = 0;
};

}
