#include "builds/BuildInfoConfig.hpp"
#include "builds/CdnConfig.hpp"
#include "builds/ServerConfig.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace Builds;
using enum BuildEnvironment;
using testing::HasSubstr;

TEST(BuildConfigs, AreReadFromTheContentWithoutAComplaint) {
    const LogCapture log;
    const BuildInfoConfig& info = BuildInfoConfig::Instance();
    EXPECT_THAT(info.FullInfo, HasSubstr(info.BuildAppVersion));
    EXPECT_THAT(info.FullInfo, HasSubstr(info.BuildTime));
    EXPECT_THAT(info.BuildTime, testing::StartsWith("20"));
    EXPECT_TRUE(BuildEnvironmentConfig::Instance().IsDevelopment());
    EXPECT_EQ(CdnEndpoint::URL(), "");
    EXPECT_TRUE(log.Errors.empty());
}

TEST(BuildConfigs, CountAPrototypeAsDevelopment) {
    const BuildEnvironmentConfig prototype{.BuildEnvironment = Prototype};
    EXPECT_TRUE(prototype.IsDevelopment());
    EXPECT_FALSE(prototype.IsProduction());
    EXPECT_FALSE((BuildEnvironmentConfig{.BuildEnvironment = Production}).IsDevelopment());
}

TEST(BuildConfigs, ChooseTheFirstServerOfTheEnvironment) {
    ServerConfig config{.Servers = {{.Port = 1, .Environment = Prototype},
                                    {.Port = 2, .Environment = Development},
                                    {.Port = 3, .Environment = Development}}};
    for (const auto& [environment, port] : {std::pair{Prototype, 2}, {Development, 2}, {Production, 0}}) {
        config.Environment = environment;
        EXPECT_EQ(config.ServerData().Port, port) << int(environment);
    }
}
