#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/magicnumber/IMagicNumberGameContentEntity.hpp"

#include <gmock/gmock.h>

using namespace engine;
using namespace Features;

namespace {

struct TournamentRun final : Object {};
struct MagicNumberRun final : Object, MagicNumber::IMagicNumberGameContentEntity {
    int MagicNumber() const override { return 17; }
};

struct ContentService : GlobalEvents::IGlobalEventsGameContentService {
    MOCK_METHOD(Task<>, DeactivateAll, (), (override));
    MOCK_METHOD(Task<>, Deactivate, (IsWanted), (override));
    MOCK_METHOD(Task<>, Deactivate, (Ref<GlobalEvents::GameContentEntity>), (override));
    MOCK_METHOD(Task<>, Activate, (GlobalEvents::EventCalendarData), (override));
    MOCK_METHOD(bool, IsTaken, (GlobalEvents::ContentType), (const, override));
    MOCK_METHOD(bool, IsComing, (GlobalEvents::ContentType), (const, override));
    MOCK_METHOD(std::vector<Ref<Object>>, LiveEntities, (), (const, override));
    MOCK_METHOD(Task<>, SetupEventsToActivate, (std::vector<GlobalEvents::EventCalendarData>), (override));
    MOCK_METHOD(Task<>, AddGameContentEntity, (GlobalEvents::EventCalendarData), (override));
};

TEST(GlobalEventsGameContentService, FindsALiveEventByItsInterface) {
    const auto tournament = Make<TournamentRun>();
    auto magicNumber = Make<MagicNumberRun>();
    testing::NiceMock<ContentService> service;
    ON_CALL(service, LiveEntities)
        .WillByDefault(testing::Return(std::vector<Ref<Object>>{tournament, magicNumber}));

    const auto found = service.GetEntity<MagicNumber::IMagicNumberGameContentEntity>();
    ASSERT_TRUE(found);
    EXPECT_EQ(found->MagicNumber(), 17);

    magicNumber = nullptr;
    EXPECT_FALSE(found);
    EXPECT_FALSE(service.GetEntity<MagicNumber::IMagicNumberGameContentEntity>());
}

}
