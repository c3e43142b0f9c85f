/*
 * Collects the words from the command line in one JSON object and lets reflection turn it into
 * settings, so a new described member can be set without a change here.
 */
#include "tools/simulator/run/SimulatedPlaySettings.hpp"

#include "engine/reflection/Json.hpp"

namespace Tools {

SimulatedPlaySettings ReadSettings(std::span<char*> words) {
    engine::Json settings = engine::Json::object();
    for (const std::string_view word : words) {
        const std::size_t sign = word.find('=');
        const std::string value(sign == word.npos ? "" : word.substr(sign + 1));
        // "Days=30" gives a number, while "From=2027-01-04" is no JSON and stays text. Of a name
        // given twice, the last value counts.
        settings[std::string(word.substr(0, sign))] =
            engine::Json::accept(value) ? engine::ParseJson(value) : engine::Json(value);
    }
    if (const auto unknown = engine::UnknownMembers(settings, engine::TypeOf<SimulatedPlaySettings>());
        !unknown.empty())
        throw std::invalid_argument("There is no setting " + unknown.front().Name);
    return engine::FromJson<SimulatedPlaySettings>(settings);
}

}
