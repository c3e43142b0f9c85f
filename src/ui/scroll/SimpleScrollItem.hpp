#pragma once

#include "engine/scene/Component.hpp"

namespace Ui {

// One row or column of a long list. It is filled anew whenever it comes to stand for another record.
template <class Record, class RuntimeService>
class SimpleScrollItem : public engine::Component {
public:
    virtual void Initialize(const Record& record, RuntimeService& runtimeData) = 0;
};

}
