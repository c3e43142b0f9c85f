#include "features/globalevents/GameContentKinds.hpp"

namespace Features::GlobalEvents {

using namespace engine;

namespace {

struct Kind {
    GameContentKinds::Start Start{};
    Share<GameContentEntity> (*Make)(Scope& project, EventCalendarData run) = nullptr;
};

auto& Kinds() {
    static std::map<ContentType, Kind> kinds;
    return kinds;
}

}

void GameContentKinds::Add(ContentType contentType, Start start, Maker maker) {
    Kinds().insert_or_assign(contentType, Kind{start, maker});
}

GameContentKinds::Start GameContentKinds::StartOf(ContentType contentType) {
    const auto kind = Kinds().find(contentType);
    return kind == Kinds().end() ? Start::ByHand : kind->second.Start;
}

Share<GameContentEntity> GameContentKinds::Create(Scope& project, EventCalendarData run) {
    const auto kind = Kinds().find(run.GameContentType);
    return kind == Kinds().end() ? nullptr : kind->second.Make(project, std::move(run));
}

}
