#pragma once

#include "features/globalevents/GameContentEntity.hpp"

namespace Features::GlobalEvents {

// Knows which class runs which kind of timed content. Each feature adds its own, once a program:
//     GameContentKinds::Add<PicnicGameContentEntity>(ContentType::Picnic);
class GameContentKinds {
public:
    enum class Start { ByCalendar, ByHand };

    template <class Entity>
    static void Add(ContentType contentType, Start start = Start::ByCalendar) {
        Add(contentType, start,
            [](engine::Scope& project, EventCalendarData run) -> engine::Share<GameContentEntity> {
                return project.Create<Entity>(std::move(run));
            });
    }
    // Whether the rows of a calendar start this kind; the others are started by testers alone.
    static bool StartsByCalendar(ContentType contentType);
    // None for a kind that nobody added.
    static engine::Share<GameContentEntity> Create(engine::Scope& project, EventCalendarData run);

private:
    using Maker = engine::Share<GameContentEntity> (*)(engine::Scope& project, EventCalendarData run);
    static void Add(ContentType contentType, Start start, Maker maker);
};

}
