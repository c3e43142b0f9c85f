#include "features/globalevents/GameContentKinds.hpp"

namespace Features::GlobalEvents {

using namespace engine;

namespace {

auto& Makers() {
    static std::map<ContentType, Share<GameContentEntity> (*)(Scope&, EventCalendarData)> makers;
    return makers;
}

}

void GameContentKinds::Add(ContentType contentType, Maker maker) {
    Makers().insert_or_assign(contentType, maker);
}

Share<GameContentEntity> GameContentKinds::Create(Scope& project, EventCalendarData run) {
    const auto maker = Makers().find(run.GameContentType);
    return maker == Makers().end() ? nullptr : maker->second(project, std::move(run));
}

}
