#include "features/globalevents/driving/EventCommands.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "foundation/values/CurrentTime.hpp"

#include <algorithm>

namespace Features::GlobalEvents {

using namespace engine;
using Driving::DriveError;

namespace {

ContentType KindCalled(const std::string& name) {
    const auto kind = TypeOf<ContentType>().ValueOf(name);
    if (!kind)
        throw DriveError("there is no kind of content called " + name);
    return ContentType(*kind);
}

bool IsOn(const IGlobalEventsGameContentService& events, ContentType kind) {
    return std::ranges::any_of(events.LiveEntities(), [kind](const auto& entity) {
        return dynamic_cast<const GameContentEntity&>(*entity).ContentData().GameContentType == kind;
    });
}

std::string ListRuns(const IGlobalEventsGameContentService& events) {
    std::string list;
    for (const auto& entity : events.LiveEntities()) {
        const EventCalendarData& run = dynamic_cast<const GameContentEntity&>(*entity).ContentData();
        list += NameOf(run.GameContentType) + " " + run.GameContentID + " until " + run.EndDate.Text() + "\n";
    }
    return list;
}

// It has the same dates, so the same saves, whenever it is started on one day.
void Start(IGlobalEventsGameContentService& events, Driving::Driver::Words words) {
    constexpr double longestEnd = 5, longestStart = 30;
    const ContentType kind = KindCalled(words[0]);
    // What was just told to end takes a moment.
    FrameLoop::Current().RunUntil([&] { return !events.IsTaken(kind) || IsOn(events, kind); }, longestEnd);
    const DateTime today = Foundation::CurrentTime::Now().Date();
    const Task<> start =
        events.Activate({kind, words[1], today, today + std::chrono::days(2) - std::chrono::seconds(1),
                         Driving::Joined(words.subspan(2))});
    FrameLoop::Current().RunUntil([&start] { return start.IsFinished(); }, longestStart);
    if (ListRuns(events).find(words[0] + " " + words[1] + " ") == std::string::npos)
        throw DriveError(
            "it hasn't started: one of its kind is on, its kingdom isn't reached, or the log tells");
}

void End(IGlobalEventsGameContentService& events, ContentType kind) {
    for (const auto& entity : events.LiveEntities()) {
        auto& run = dynamic_cast<GameContentEntity&>(*entity);
        if (run.ContentData().GameContentType == kind)
            run.Deactivate();
    }
}

}

void AddEventCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add("event [start KIND ID [CONTEXT] | end KIND]: the timed content that is on, or starts or ends "
               "some, such as: event start RewardPack Pack_Money",
               [project = std::move(project)](Driving::Driver::Words words) -> std::string {
                   auto& events = project().Get<IGlobalEventsGameContentService>();
                   if (words.empty())
                       return ListRuns(events);
                   if (words.size() >= 3 && words[0] == "start")
                       Start(events, words.subspan(1));
                   else if (words.size() == 2 && words[0] == "end")
                       End(events, KindCalled(words[1]));
                   else
                       throw DriveError("start which kind and ID, or end which kind?");
                   return {};
               });
}

}
