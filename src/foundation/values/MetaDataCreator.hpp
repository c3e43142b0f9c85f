#pragma once

#include "engine/reflection/JsonText.hpp"
#include "engine/reflection/Reflection.hpp"

namespace Foundation {

// Why a currency changed: the source, such as "Shop", and a detail, which reaches the server as the kind of
// value that it is. The detail is kept as JSON: a text, a number, a whole reward, or null. What isn't JSON is
// a text too.
struct MetaData {
    std::string Source;
    std::string Detail = "null";
    // For a change that may be asked for again after a restart: the server makes those with one id only once.
    std::string CallId;
};
BOOST_DESCRIBE_STRUCT(MetaData, (), (Source, Detail, CallId))

struct MetaDataCreator {
    static MetaData Create(std::string key) { return {std::move(key)}; }
    template <class T>
    static MetaData Create(std::string key, const T& val) {
        if constexpr (std::convertible_to<T, std::string>)
            return {std::move(key), engine::ToJsonText(std::string(val))};
        else
            return {std::move(key), engine::ToJsonText(val)};
    }
};

}
