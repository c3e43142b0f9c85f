/*
 * Gathers currency changes and their reasons, then writes them as one JSON text under "changeset"
 * and "metadata".
 */
#include "backend/UpdateWalletData.hpp"

#include "engine/reflection/Json.hpp"
#include "logging/Log.hpp"

namespace BackEnd {

void UpdateWalletData::Add(const std::string& key, std::int64_t count, const Foundation::MetaData& meta) {
    if (!_changeset.try_emplace(key, count).second)
        Log::Network::Error("Update wallet data already exists {} {}", key, count);
    _metadata.try_emplace(meta.Source, meta.Detail);
}

std::string UpdateWalletData::ToJson() const {
    engine::Json metadata = engine::Json::object();
    // A detail that is valid JSON is nested as a value, any other text becomes a string: {"a":1}
    // turns into an object, hello into "hello".
    for (const auto& [source, detail] : _metadata)
        metadata[source] = engine::Json::accept(detail) ? engine::ParseJson(detail) : engine::Json(detail);
    return engine::Json{{"changeset", _changeset}, {"metadata", metadata}}.dump(2);
}

}
