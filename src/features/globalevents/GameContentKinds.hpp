#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "foundation/names/OwnNames.hpp"

namespace Features::GlobalEvents {

// Knows which class runs which kind of timed content. Each feature adds its own, once a program, and names a
// new kind at that:
//     GameContentKinds::Add<PicnicGameContentEntity>(Foundation::AddOwnName<ContentType>("Picnic"));
class GameContentKinds {
public:
    // How runs begin: by the rows of a calendar, of those that are due together before all others, or by
    // testers alone.
    enum class Start { ByCalendar, BeforeOthers, ByHand };

    template <class Entity>
    static void Add(ContentType contentType, Start start = Start::ByCalendar) {
        Add(contentType, start,
            [](engine::Scope& project, EventCalendarData run) -> engine::Share<GameContentEntity> {
                return project.Create<Entity>(std::move(run));
            });
    }
    // By hand for a kind that nobody added.
    static Start StartOf(ContentType contentType);
    // None for a kind that nobody added.
    static engine::Share<GameContentEntity> Create(engine::Scope& project, EventCalendarData run);

private:
    using Maker = engine::Share<GameContentEntity> (*)(engine::Scope& project, EventCalendarData run);
    static void Add(ContentType contentType, Start start, Maker maker);
};

}
