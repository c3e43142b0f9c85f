#pragma once

#include "features/globalevents/GameContentEntity.hpp"

namespace Features::GlobalEvents {

// Knows which class runs which kind of timed content. Each feature adds its own, once a program:
//     GameContentKinds::Add<PicnicGameContentEntity>(ContentType::Picnic);
class GameContentKinds {
public:
    template <class Entity>
    static void Add(ContentType contentType) {
        Add(contentType,
            [](engine::Scope& project, EventCalendarData run) -> engine::Share<GameContentEntity> {
                return project.Create<Entity>(std::move(run));
            });
    }
    // None for a kind that nobody added.
    static engine::Share<GameContentEntity> Create(engine::Scope& project, EventCalendarData run);

private:
    using Maker = engine::Share<GameContentEntity> (*)(engine::Scope& project, EventCalendarData run);
    static void Add(ContentType contentType, Maker maker);
};

}
