#pragma once

#include "engine/reflection/Describe.hpp"

#include <string>

namespace BackEnd {

// What the server says by itself: its kind, and a JSON text that the kind's handler knows.
struct Notification {
    int code = 0;
    std::string content;
};
BOOST_DESCRIBE_STRUCT(Notification, (), (code, content))

class INakamaSocketRequestsResolver {
public:
    virtual ~INakamaSocketRequestsResolver() = default;
    // Leads the notification to its handler; kinds without one are ignored.
    virtual void ResolveRequest(const Notification& notification) = 0;
};

}
