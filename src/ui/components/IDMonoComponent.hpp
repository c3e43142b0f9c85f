#pragma once

#include "engine/scene/SceneObject.hpp"
#include "foundation/names/IndexGenerator.hpp"

namespace Ui {

// Tells by a number what its object is, such as which panel. Unless somebody sets it, it comes from the
// object's name.
class IDMonoComponent final : public engine::Component {
public:
    int Id() {
        if (_id == 0)
            Validate();
        return _id;
    }
    void SetId(int id) { _id = id; }
    // Takes the number from the name that the object has now.
    void Validate() { _id = Foundation::IndexGenerator::GenerateIndex(Holder().Name()); }

private:
    int _id = 0;
    BOOST_DESCRIBE_CLASS(IDMonoComponent, (), (), (), (_id))
};

}
